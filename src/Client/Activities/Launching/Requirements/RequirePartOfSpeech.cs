/*
 * Keeps only words whose part of speech is on an allowed list; exclusions are turned into such a
 * list when the requirement is built, so the filter handles one case.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Objects;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Allows only words of some parts of speech.</summary>
public sealed class RequirePartOfSpeech(List<PartOfSpeech> partOfSpeeches) : ActivityRequirement
{
    /// <summary>Not used at present.</summary>
    public RequirePartOfSpeech(PartOfSpeech partOfSpeech) : this([partOfSpeech])
    {
    }

    public List<PartOfSpeech> PartOfSpeeches { get; } = partOfSpeeches;

    public static RequirePartOfSpeech Exclude(PartOfSpeech partOfSpeech) => Exclude([partOfSpeech]);

    /// <summary>
    /// Takes all values of the enumeration except the given ones, so a value added to it later is
    /// allowed.
    /// </summary>
    public static RequirePartOfSpeech Exclude(List<PartOfSpeech> partOfSpeeches) => new([.. Enum.GetValues<PartOfSpeech>().Except(partOfSpeeches)]);

    public static void FilterLearningElementsByPartOfSpeech(ref List<LearningElement> elements, RequirePartOfSpeech? requirement)
    {
        // A null requirement or an empty list filters nothing; otherwise elements that are not
        // words go too.
        if (requirement?.PartOfSpeeches is { Count: > 0 } allowed)
            elements = elements.FindAll(element => element.CurriculumObject is CurriculumWord word && allowed.Contains(word.PartOfSpeech));
    }
}
