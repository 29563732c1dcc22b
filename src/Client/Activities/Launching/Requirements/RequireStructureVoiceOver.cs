using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using Client.Learning;
using Client.TeacherPlatform;
using GameWorld.Learning.Core;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Requires that a certain voice has recorded the first sentence that a word fits.</summary>
/// <remarks>
/// An activity may choose a later sentence. In the curriculum, the narrator and the student have recorded all sentences of a word, but the robot only the
/// first. An activity with the robot's voice must therefore use the first.
/// </remarks>
public sealed class RequireStructureVoiceOver(Type voiceOverType) : ActivityRequirement
{
    public Type VoiceOverType { get; } = voiceOverType;

    /// <summary>Reduces the list to the words that all of the voices have recorded.</summary>
    public static IEnumerator FilterLearningElementsByVoiceOverTypes(
        List<LearningElement> elements, List<CurriculumStructure> structures, List<Type> voiceOverTypes)
    {
        if (voiceOverTypes.Count == 0)
            yield break;
        var recorded = new HashSet<LearningElement>();
        // All at once, because each word takes three frames: one after another, they would delay the launchers by seconds.
        yield return new Barrier([.. elements.Select(FindRecordings)]);
        elements.RemoveAll(element => !recorded.Contains(element));

        IEnumerator FindRecordings(LearningElement element) => StructureVoiceOversExist(element.CurriculumObject.ID, structures, voiceOverTypes, exist =>
        {
            if (exist)
                recorded.Add(element);
        });
    }

    public static IEnumerator StructureVoiceOversExist(
        DocumentID wordId, IEnumerable<CurriculumStructure> structures, List<Type> voiceOverTypes, Action<bool> result)
    {
        if (LoadFirstMapping(wordId, structures) is not { } mapping)
        {
            result(false);
            yield break;
        }

        yield return mapping;
        var voices = mapping.Value.VoiceOverStructures
            .Where(recording => recording.InputWordIds is [var only] && (DocumentID)only == wordId)
            .Select(static recording => recording.GetVoiceOverType())
            .ToList();
        result(voices.Count > 0 && voiceOverTypes.TrueForAll(voices.Contains));
    }

    private static Future<StructureAssetMapping>? LoadFirstMapping(DocumentID wordId, IEnumerable<CurriculumStructure> structures)
    {
        try
        {
            return StructureCollection.FindByInputWord(structures, wordId) is [var first, ..]
                ? CurriculumAssetMap.LoadMappingData<StructureAssetMapping>(first.ID, null)
                : null;
        }
        catch (KeyNotFoundException)
        {
            // The asset map has logged the missing sentence.
            return null;
        }
    }
}
