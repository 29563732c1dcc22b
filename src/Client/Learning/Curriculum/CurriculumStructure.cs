using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Tech.Localisation;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.CurriculumObjects;

/// <summary>A sentence pattern. Its words can include slots, each with a list of suitable words.</summary>
[RequiresReload(typeof(StructureDocument))]
public sealed class CurriculumStructure : CurriculumObject
{
    /// <summary>The pattern's words. A slot is a name in brackets, optionally with an affix: "[input]s".</summary>
    public List<string> Words { get; set; } = [];

    /// <summary>The words that suit each slot, by the slot's index in <see cref="Words"/>.</summary>
    public Dictionary<int, List<CurriculumWord?>> InputWords { get; set; } = [];

    public void Initialize(StructureDocument document, TeachingCulture culture)
    {
        Words = [.. document.StructureWords!.GetValue(culture)!];
        InputWords = document.InputWords.ToDictionary(
            static slot => slot.Key,
            static slot => slot.Value.Select(static link => link?.GetObject<CurriculumWord>()).ToList());
    }

    public string CreateSentence() => string.Join(' ', Words);

    public string CreateSentence(List<CurriculumWord?> words) => string.Join(' ', SubstituteWords(words));

    public string CreateSentence(CurriculumWord word) => CreateSentence([word]);

    /// <param name="words">One for each slot, in the order of the slots.</param>
    public List<string> SubstituteWords(List<CurriculumWord?> words)
    {
        Assert.True(
            words.Count == InputWords.Count,
            "Can only run CreateStructure(List<DocumentID>) if  there is the same number of inputs, make sure the right curriculum data is being used");
        var sentence = Words.ToList();
        foreach (var (index, word) in InputWords.Keys.Zip(words))
        {
            var pattern = sentence[index];
            var start = pattern.IndexOf('[', StringComparison.Ordinal);
            var end = pattern.IndexOf(']', StringComparison.Ordinal) + 1;
            sentence[index] = pattern.Replace(pattern[start..end], word!.Text, StringComparison.Ordinal);
        }

        return sentence;
    }

    public List<string> SubstituteWords(CurriculumWord word) => SubstituteWords([word]);

    /// <summary>Returns every way to fill the slots, with the last slot varying fastest.</summary>
    public List<List<CurriculumWord?>> GetAllPermutations()
    {
        if (InputWords.Count == 0)
            return [];
        IEnumerable<List<CurriculumWord?>> permutations = [[]];
        foreach (var slot in InputWords.Values)
            permutations = permutations.SelectMany(words => slot.Select(word => (List<CurriculumWord?>)[.. words, word]));
        return [.. permutations];
    }

    /// <summary>Not used at present.</summary>
    public string CreateSampleSentence() => CreateSentence([.. InputWords.Values.Select(static slot => Rand.RandomItem(slot))]);

    /// <summary>Returns one sentence from the first word of each slot, one from the second, and so on. Not used at present.</summary>
    public List<string> CreateAllSentences() =>
        [.. Enumerable.Range(0, InputWords.Values.First().Count).Select(i => CreateSentence([.. InputWords.Values.Select(slot => slot[i])]))];

    /// <summary>Whether each of the words fits some slot. Not used at present.</summary>
    public bool CanCreateSentence(IEnumerable<CurriculumWord> words) => words.All(CanCreateSentence);

    /// <summary>Whether a word fits some slot. Not used at present.</summary>
    public bool CanCreateSentence(CurriculumWord word) => InputWords.Values.Any(slot => slot.Contains(word));

    public override string ToString() => $"{CreateSentence()} - {ID}";
}
