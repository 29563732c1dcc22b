using System.Collections.Generic;

namespace WrenfoldTools.Code;

/// <summary>An answer that a unit teaches, with "_" for the word, and the words that it is for.</summary>
/// <param name="Line">The line of the unit that it stands on.</param>
public sealed record UnitAnswer(EnglishText Text, IReadOnlyList<string> Words, SheetEntry Line);
