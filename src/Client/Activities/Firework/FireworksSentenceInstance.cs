using System;
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using GameEngine;
using Tech.General;

namespace Client.Activities.Firework;

/// <summary>The sentence of a round: what is seen of it, where its gaps are, and what the child has put into them.</summary>
public sealed class FireworksSentenceInstance
{
    public const string ClozeText = "___";

    private readonly int _maxChoices;

    // One for each gap.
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

    /// <summary>The places of the gaps, ascending.</summary>
    public int[] ClozeIndexes { get; private set; }

    public string[] DistractionWords { get; }

    public List<AudioClip?> AudioClips { get; }

    /// <summary>Gives the mark that ends a sentence a token of its own, so that the last gap holds only a word.</summary>
    public static string[] SplitPunctuation(List<string> words) => SpecialChars.FirstOrDefault(words[^1].EndsWith) is { } mark && words[^1] != mark
        ? [.. words.SkipLast(1), words[^1][..^mark.Length], mark]
        : [.. words];

    public List<string> MakeCorrectAnswers() => [.. ClozeIndexes.Select(index => FullSentence[index])];

    /// <summary>The correct answers, topped up with the first distractors that differ from them, shuffled.</summary>
    public List<string> MakeWordChoicesList()
    {
        var answers = MakeCorrectAnswers();
        return Rand.ToRandomizedOrder(answers.Concat(DistractionWords.Except(answers)).Take(_maxChoices).ToList());
    }

    public List<(int Index, string Word)> MakeWordsThatAreNotAnswers() =>
        [.. FullSentence.Index().Where(word => ClozeSentence[word.Index] == ClozeText && !ClozeIndexes.Contains(word.Index))];

    /// <param name="previewTexts">The words that are chosen for the first gaps.</param>
    public string[] MakeSentenceWithPreviewTexts(List<string> previewTexts)
    {
        var shown = ClozeSentence.Select(Cased).ToArray();
        foreach (var (gap, index) in ClozeIndexes.Index())
        {
            if (gap < previewTexts.Count)
                shown[index] = $"<#291979>{Cased(previewTexts[gap], index)}</color>";
            else if (_clozeAnswers[gap] is { } answer)
                shown[index] = $"<color={(answer == ClozeSentence[index] ? "green" : "red")}>{Cased(answer, index)}</color>";
            else
                shown[index] = ClozeText;
        }

        return shown;
    }

    public void FillClozeSentence(int index) => ClozeSentence[index] = FullSentence[index];

    /// <param name="clozeIndex">The number of the gap, not its place in the sentence.</param>
    public void SetAnswer(int clozeIndex, string chosenWord) => _clozeAnswers[clozeIndex] = ClozeSentence[ClozeIndexes[clozeIndex]] = chosenWord;

    public void ResetAnswers() => _clozeAnswers = new string?[ClozeIndexes.Length];

    /// <summary>Gaps that have an answer stop being gaps.</summary>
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

    private static string Cased(string word, int index) =>
        index == 0 && word.Length > 0 ? char.ToUpperInvariant(word[0]) + word[1..] : word.ToLowerInvariant();
}
