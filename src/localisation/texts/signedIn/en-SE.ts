import care from '../care/en-SE';

export default { ...care };
