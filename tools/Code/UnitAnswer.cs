using System.Collections.Generic;

namespace WrenfoldTools.Code;

/// <summary>An answer that a unit teaches, and the words that it is for. It has "_" for the word, unless its question does.</summary>
/// <param name="Line">The line of the unit that it stands on.</param>
public sealed record UnitAnswer(EnglishText Text, IReadOnlyList<string> Words, SheetEntry Line);
