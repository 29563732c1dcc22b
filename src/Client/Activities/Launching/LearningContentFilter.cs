/*
 * Narrows a list of learning elements to those that suit an activity's requirements. The
 * constructor copies the curriculum's questions and structures and prepares the structures; Apply
 * then passes the elements through one filter after another. Each filter gets only what the
 * earlier ones left, and the result ends up in the caller's own list.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Classroom.Curriculum;
using Client.CurriculumObjects;
using Client.Entities.ActivityLauncher.Requirements;
using Client.TeacherPlatform;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;

namespace Client.Entities.ActivityLauncher;

/// <summary>Removes the words that do not meet the requirements of an activity.</summary>
internal sealed class LearningContentFilter
{
    private readonly List<ActivityRequirement> _requirements;
    private readonly List<CurriculumQuestion> _questions = [.. CollectionManager.QuestionCollection];
    private readonly List<CurriculumStructure> _structures = [.. CollectionManager.StructureCollection];

    public LearningContentFilter(List<ActivityRequirement> requirements)
    {
        _requirements = requirements;
        // If several questions share a sentence, TryAdd keeps the first.
        var questionsBySentence = new Dictionary<DocumentID, CurriculumQuestion>();
        foreach (var question in _questions)
        {
            // Null if the sentence is missing from the curriculum.
            if (question.QuestionStructure is { } sentence)
                questionsBySentence.TryAdd(sentence.ID, question);
        }

        // This runs whatever the requirements are. It must stay in the constructor, because a
        // readonly field can be passed by ref only there.
        RequiresNoneQuestionStructure.RejectStructuresThatAreQuestions(ref _structures, questionsBySentence);
    }

    /// <summary>A routine that removes from the list the words that the activity can't use.</summary>
    public IEnumerator Apply(List<LearningElement> elements)
    {
        // The filters work on a copy, so if one throws before the refill, the caller's list is
        // unchanged.
        var passed = elements.ToList();
        // Exclusions add up, whereas only the first requirement counts for the types read with
        // FirstOf.
        foreach (var exclusion in _requirements.OfType<RequireExclusion>())
        {
            RequireExclusion.FilterLearningElementsByExclusions(
                ref passed, CollectionManager.CurriculumObjects.OfType<CurriculumExclusionList>(), exclusion);
        }

        RequirePartOfSpeech.FilterLearningElementsByPartOfSpeech(ref passed, _requirements.FirstOf<RequirePartOfSpeech>());
        RequireQuestion.FilterLearningElementByQuestion(ref passed, _structures, _questions, _requirements.FirstOf<RequireQuestion>());
        RequireClozeStructure.FilterLearningElementsByClozeStructure(
            ref passed, _structures, [.. CollectionManager.ClozeStructureCollection], _requirements.FirstOf<RequireClozeStructure>());
        RequiresStructureWithStartWords.FilterLearningElementsByStructuresWithStartWords(
            ref passed, _structures, _requirements.FirstOf<RequiresStructureWithStartWords>());
        // An iterator can't have ref parameters, so the result is put back into the caller's list.
        elements.Clear();
        elements.AddRange(passed);
        // This filter gets the caller's list itself, so the list is final only when the routine
        // has run to its end.
        yield return RequireStructureVoiceOver.FilterLearningElementsByVoiceOverTypes(
            elements, _structures, [.. _requirements.OfType<RequireStructureVoiceOver>().Select(static voice => voice.VoiceOverType)]);
    }
}
