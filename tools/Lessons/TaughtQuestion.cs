using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>A question that children ask each other in a unit, with an example of an answer.</summary>
internal sealed record TaughtQuestion(EnglishText Question, EnglishText Answer);
