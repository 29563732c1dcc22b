using System;
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using Client.Learning;
using GameEngine;
using Tech.General;

namespace Client.Activities.Firework;

/// <summary>The sentence of a round, with its visible words, its gaps and the child's answers.</summary>
public sealed class FireworksSentenceInstance
{
    public const string ClozeText = "___";

    private const string PreviewColour = "#291979";

    private readonly int _maxChoices;

    /// <summary>The chosen word of each gap; null for an open gap.</summary>
    private string?[] _clozeAnswers;

    public FireworksSentenceInstance(string? speechText, string[] sentence, int maxChoices, CurriculumClozeStructure? clozeStructure, List<AudioClip?> clips)
    {
        Assert.NotNull(clozeStructure, "Can't run an activity that uses cloze structures and provide null mate");
        SpeechText = speechText;
        FullSentence = sentence;
        _maxChoices = maxChoices;
        AudioClips = clips;
        ClozeSentence = Array.ConvertAll(sentence, static token => SpecialChars.Contains(token) ? token : ClozeText);
        DistractionWords = [.. clozeStructure.DistractionWords];
        ClozeIndexes = [.. Rand.ToRandomizedOrder(clozeStructure.ClozeIndices.ToList()).Take(maxChoices).Order()];
        _clozeAnswers = new string?[ClozeIndexes.Length];
    }

    /// <summary>The correctness of the child's answers.</summary>
    public enum Result
    {
        AllCorrect,
        PartialCorrect,
        NotCorrectAtAll,
    }

    /// <summary>Punctuation, which is never a gap.</summary>
    public static IReadOnlyList<string> SpecialChars { get; } = [".", ",", "?"];

    /// <summary>The question that the sentence answers, or null if none is asked.</summary>
    public string? SpeechText { get; }

    public string[] FullSentence { get; }

    /// <summary>The visible sentence. At first every word is hidden, not only the gaps.</summary>
    public string[] ClozeSentence { get; }

    /// <summary>The positions of the gaps in the sentence, ascending.</summary>
    public int[] ClozeIndexes { get; private set; }

    public string[] DistractionWords { get; }

    public List<AudioClip?> AudioClips { get; }

    /// <summary>Gives the mark that ends a sentence a token of its own, so that the last gap holds only a word.</summary>
    public static string[] SplitPunctuation(List<string> words)
    {
        var last = words[^1];
        var mark = SpecialChars.FirstOrDefault(mark => last.EndsWith(mark, StringComparison.Ordinal));
        if (mark == null || last == mark)
            return [.. words];
        return [.. words.SkipLast(1), last[..^mark.Length], mark];
    }

    public List<string> MakeCorrectAnswers() => [.. ClozeIndexes.Select(index => FullSentence[index])];

    /// <summary>The correct answers, topped up with the first distractors that differ from them, shuffled. Similar ones are only a last resort.</summary>
    public List<string> MakeWordChoicesList()
    {
        var answers = MakeCorrectAnswers();
        var wrong = DistractionWords.Except(answers).OrderBy(word => answers.Exists(answer => SimilarWords.AreSimilar(answer, word)));
        return Rand.ToRandomizedOrder(answers.Concat(wrong).Take(_maxChoices).ToList());
    }

    public List<(int Index, string Word)> MakeWordsThatAreNotAnswers() =>
        [.. FullSentence.Index().Where(word => ClozeSentence[word.Index] == ClozeText && !ClozeIndexes.Contains(word.Index))];

    /// <summary>Returns the visible sentence with the chosen words in its gaps.</summary>
    /// <remarks>Answers would be shown in green or red, but the game asks for a preview only before there are any.</remarks>
    /// <param name="previewTexts">The words that are chosen for the first gaps.</param>
    public string[] MakeSentenceWithPreviewTexts(List<string> previewTexts)
    {
        var shown = ClozeSentence.Select(Cased).ToArray();
        foreach (var (gap, index) in ClozeIndexes.Index())
        {
            if (gap < previewTexts.Count)
            {
                shown[index] = $"<{PreviewColour}>{Cased(previewTexts[gap], index)}</color>";
            }
            else if (_clozeAnswers[gap] is { } answer)
            {
                // The answer was wrong if FillClozeSentence has since replaced it.
                var colour = answer == ClozeSentence[index] ? "green" : "red";
                shown[index] = $"<color={colour}>{Cased(answer, index)}</color>";
            }
            else
            {
                shown[index] = ClozeText;
            }
        }

        return shown;
    }

    public void FillClozeSentence(int index) => ClozeSentence[index] = FullSentence[index];

    /// <param name="clozeIndex">The number of the gap, not its position in the sentence.</param>
    public void SetAnswer(int clozeIndex, string chosenWord)
    {
        _clozeAnswers[clozeIndex] = chosenWord;
        ClozeSentence[ClozeIndexes[clozeIndex]] = chosenWord;
    }

    public void ResetAnswers() => _clozeAnswers = new string?[ClozeIndexes.Length];

    /// <summary>Keeps only the gaps that have no answer, for another attempt.</summary>
    public void ReformClozeIndexes()
    {
        ClozeIndexes = [.. ClozeIndexes.Where((_, gap) => _clozeAnswers[gap] == null)];
        ResetAnswers();
    }

    public Result GetResult()
    {
        var right = ClozeIndexes.Where((index, gap) => _clozeAnswers[gap] == FullSentence[index]).Count();
        if (right == ClozeIndexes.Length)
            return Result.AllCorrect;
        return right == 0 ? Result.NotCorrectAtAll : Result.PartialCorrect;
    }

    private static string Cased(string word, int index)
    {
        if (index == 0)
            return word.UppercaseFirst();
        return HasFixedCapital(word) ? word : word.ToLowerInvariant();
    }

    /// <summary>Whether a word begins with a capital anywhere in a sentence, like "I", "I'm" and "T-shirt".</summary>
    private static bool HasFixedCapital(string word) => word == "I" || (word.Length > 1 && !char.IsLetter(word[1]));
}
