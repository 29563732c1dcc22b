using Velmont.Curriculum.Data;

namespace WrenfoldTools.Lessons;

/// <summary>One word of the curriculum.</summary>
/// <param name="American">What it is called in America; mostly the same.</param>
/// <param name="Sentence">The sentence that presents it, with "_" in its place.</param>
internal sealed record WordRow(string Level, bool IsCore, string Word, string American, PartOfSpeech Kind, string Sentence, int Line)
{
    public string In(string culture) => culture == Cultures.American ? American : Word;
}
