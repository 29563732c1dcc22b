using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.TeacherPlatform;
using Tech.Engine;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Loads what belongs to a list of words: their pictures and sounds, sentences with them, and the questions that those answer.</summary>
public class GenericActivityAssetLoader<TActivityData> : ActivityAssetLoader<TActivityData>
    where TActivityData : WordListActivityData
{
    private Dictionary<CurriculumWord, CurriculumStructure>? _structures;
    private Dictionary<CurriculumWord, CurriculumQuestion>? _questions;
    private RequireQuestion? _requiresQuestion;
    private RequireClozeStructure? _requiresClozeStructure;
    private RequiresStructureWithStartWords? _requiresStructurWithStartWords;

    /// <summary>Words without a fitting sentence are not in it.</summary>
    public Dictionary<CurriculumWord, CurriculumStructure> Structures =>
        _structures ?? throw new InvalidOperationException("Please call LoadStructures if you intend to utilize Structures");

    public Dictionary<CurriculumWord, CurriculumQuestion> Questions =>
        _questions ?? throw new InvalidOperationException("Please call LoadQuestions if you intend to utilize Questions");

    public override void SetActivityData(Scope scope, TActivityData activityData, List<ActivityRequirement>? activityRequirements)
    {
        base.SetActivityData(scope, activityData, activityRequirements);
        _requiresQuestion = activityRequirements.FirstOf<RequireQuestion>();
        _requiresClozeStructure = activityRequirements.FirstOf<RequireClozeStructure>();
        _requiresStructurWithStartWords = activityRequirements.FirstOf<RequiresStructureWithStartWords>();
    }

    public IEnumerator LoadWords()
    {
        yield return Together(Words().Select(LoadWord));
    }

    public IEnumerator LoadPhonemes()
    {
        var phonics = Words().SelectMany(static word => word.Phonics ?? []);
        yield return Together(phonics.Select(static phonic => phonic?.Phoneme).OfType<CurriculumPhoneme>().Select(LoadPhoneme));
    }

    /// <param name="voTypes">The voices that matter; null for all.</param>
    public IEnumerator LoadStructures(Type[]? voTypes) => LoadStructures(FindStructure, voTypes);

    /// <summary>A routine that loads only sentences that are not questions.</summary>
    public IEnumerator LoadNoneQuestionStructures(Type[]? voTypes) => LoadStructures(FindNoneQuestionStructure, voTypes);

    public IEnumerator LoadQuestions(Type[]? voTypes)
    {
        _questions = [];
        foreach (var word in Words())
        {
            if (FindStructure(word.ID) is { } answer && FindQuestion(answer) is { } question)
                _questions[word] = question;
        }

        yield return Together(_questions.Values.Distinct().Select(question => LoadStructureCurriculumAssets(question.QuestionStructure!, null, voTypes)));
    }

    public CurriculumStructure? FindStructure(DocumentID wordId) =>
        SelectStructureByRequirements(StructureCollection.FindByInputWord(CollectionManager.StructureCollection, wordId));

    public CurriculumStructure? FindNoneQuestionStructure(DocumentID wordId) => SelectStructureByRequirements(
        StructureCollection.FindNoneQuestionByInputWord(CollectionManager.StructureCollection, wordId, CollectionManager.QuestionCollection));

    /// <summary>The first that the activity can play with, or null.</summary>
    public CurriculumStructure? SelectStructureByRequirements(List<CurriculumStructure>? structures) => structures?.Find(structure =>
        (_requiresQuestion == null || RequireQuestion.QuestionExistsForStructureID(structure.ID, CollectionManager.QuestionCollection))
        && (_requiresClozeStructure == null || RequireClozeStructure.ClozeExistsForStructureID(structure.ID, CollectionManager.ClozeStructureCollection))
        && (_requiresStructurWithStartWords is not { } start || RequiresStructureWithStartWords.StructureStartsWith(structure, start.StartWordsList)));

    private static CurriculumQuestion? FindQuestion(CurriculumStructure answer) =>
        CollectionManager.QuestionCollection.FirstOrDefault(question => question.AnswerStructures.Exists(structure => structure?.ID == answer.ID));

    private IEnumerator LoadStructures(Func<DocumentID, CurriculumStructure?> find, Type[]? voTypes)
    {
        _structures = [];
        foreach (var word in Words())
        {
            if (find(word.ID) is { } structure)
                _structures[word] = structure;
        }

        yield return Together(_structures.Select(pair => LoadStructureCurriculumAssets(pair.Value, [pair.Key.ID], voTypes)));
    }

    private IEnumerable<CurriculumWord> Words()
    {
        Assert.NotNull(ActivityData, "ActivityData was null");
        Assert.NotNull(ActivityData.CurriculumWords, "CurriculumWords was null in ActivityData");
        Assert.True(ActivityData.CurriculumWords.Count > 0, "Ensure that ActivityData.CurriculumWords is populated");
        return ActivityData.CurriculumWords.OfType<CurriculumWord>();
    }
}
