/*
 * Chooses and loads the curriculum assets for a list of words. SetActivityData comes first,
 * because it stores the words and the requirements that decide which sentences are acceptable; the
 * caller then runs the load coroutines it needs. The sentence and question loads fill a dictionary
 * keyed by word and then wait for the recordings. Structures and Questions read those
 * dictionaries, and throw until a matching load has started to run.
 */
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

/// <summary>Loads the assets of a list of words: pictures and sounds, sentences with the words, and the questions that these sentences answer.</summary>
public sealed class GenericActivityAssetLoader<TActivityData> : ActivityAssetLoader<TActivityData>
    where TActivityData : WordListActivityData
{
    /// <summary>
    /// Null until LoadStructures or LoadNoneQuestionStructures starts to run. Both write this
    /// field, so the later load replaces the sentences chosen by the earlier one.
    /// </summary>
    private Dictionary<CurriculumWord, CurriculumStructure>? _structures;
    private Dictionary<CurriculumWord, CurriculumQuestion>? _questions;
    /// <summary>
    /// This field and the next two are null when the activity lacks the requirement, which switches
    /// off the matching test in MeetsRequirements.
    /// </summary>
    private RequireQuestion? _requiresQuestion;
    private RequireClozeStructure? _requiresClozeStructure;
    private RequiresStructureWithStartWords? _requiresStructureWithStartWords;

    /// <summary>The sentence for each word. Words without a suitable sentence are missing.</summary>
    public Dictionary<CurriculumWord, CurriculumStructure> Structures =>
        _structures ?? throw new InvalidOperationException("Please call LoadStructures if you intend to utilize Structures");

    /// <summary>The question for each word. Words without a suitable question are missing.</summary>
    public Dictionary<CurriculumWord, CurriculumQuestion> Questions =>
        _questions ?? throw new InvalidOperationException("Please call LoadQuestions if you intend to utilize Questions");

    /// <summary>
    /// Must run before any sentence is looked up: until then the requirement fields are null, and
    /// the first sentence found for a word would be accepted untested.
    /// </summary>
    public override void SetActivityData(Scope scope, TActivityData activityData, List<ActivityRequirement>? activityRequirements)
    {
        base.SetActivityData(scope, activityData, activityRequirements);
        _requiresQuestion = activityRequirements.FirstOf<RequireQuestion>();
        _requiresClozeStructure = activityRequirements.FirstOf<RequireClozeStructure>();
        _requiresStructureWithStartWords = activityRequirements.FirstOf<RequiresStructureWithStartWords>();
    }

    public IEnumerator LoadWords()
    {
        yield return WaitForAll(GetWords().Select(LoadWord));
    }

    public IEnumerator LoadPhonemes()
    {
        // A word without phonics adds nothing, and a phonic that is null or has no phoneme is
        // dropped by OfType below.
        var phonics = GetWords().SelectMany(static word => word.Phonics ?? []);
        yield return WaitForAll(phonics.Select(static phonic => phonic?.Phoneme).OfType<CurriculumPhoneme>().Select(LoadPhoneme));
    }

    /// <param name="voTypes">The types of voices whose recordings are loaded, or null for all.</param>
    public IEnumerator LoadStructures(Type[]? voTypes) => LoadStructures(FindStructure, voTypes);

    /// <summary>Loads one sentence for each word, and never chooses a sentence that is itself a question.</summary>
    public IEnumerator LoadNoneQuestionStructures(Type[]? voTypes) => LoadStructures(FindNoneQuestionStructure, voTypes);

    public IEnumerator LoadQuestions(Type[]? voTypes)
    {
        _questions = [];
        foreach (var word in GetWords())
        {
            // A word gets an entry only if it has an acceptable sentence, a question lists that
            // sentence as an answer, and the question has a sentence of its own. Only the first
            // acceptable sentence is tried.
            if (FindStructure(word.ID) is { } answer && FindQuestion(answer) is { QuestionStructure: not null } question)
                _questions[word] = question;
        }

        // Two words can lead to the same question, so Distinct requests its recordings once. The
        // sentence can't be null here, because the loop above stored only questions that have one.
        yield return WaitForAll(_questions.Values.Distinct().Select(question => LoadStructureCurriculumAssets(question.QuestionStructure!, null, voTypes)));
    }

    public CurriculumStructure? FindStructure(DocumentID wordId) =>
        SelectStructureByRequirements(StructureCollection.FindByInputWord(CollectionManager.StructureCollection, wordId));

    public CurriculumStructure? FindNoneQuestionStructure(DocumentID wordId) => SelectStructureByRequirements(
        StructureCollection.FindNoneQuestionByInputWord(CollectionManager.StructureCollection, wordId, CollectionManager.QuestionCollection));

    /// <summary>Returns the first sentence that meets the activity's requirements, or null.</summary>
    public CurriculumStructure? SelectStructureByRequirements(List<CurriculumStructure>? structures) => structures?.Find(MeetsRequirements);

    /// <summary>
    /// Takes the first match in the collection's order. Sentences are compared by ID, and null
    /// entries among the answers are skipped.
    /// </summary>
    private static CurriculumQuestion? FindQuestion(CurriculumStructure answer) =>
        CollectionManager.QuestionCollection.FirstOrDefault(question => question.AnswerStructures.Exists(structure => structure?.ID == answer.ID));

    /// <summary>
    /// A sentence must pass the test of each requirement that is set; with none set, it always
    /// passes.
    /// </summary>
    private bool MeetsRequirements(CurriculumStructure structure)
    {
        if (_requiresQuestion != null && !RequireQuestion.QuestionExistsForStructureID(structure.ID, CollectionManager.QuestionCollection))
            return false;
        if (_requiresClozeStructure != null && !RequireClozeStructure.ClozeExistsForStructureID(structure.ID, CollectionManager.ClozeStructureCollection))
            return false;
        return _requiresStructureWithStartWords == null
            || RequiresStructureWithStartWords.StructureStartsWith(structure, _requiresStructureWithStartWords.StartWordsList);
    }

    private IEnumerator LoadStructures(Func<DocumentID, CurriculumStructure?> find, Type[]? voTypes)
    {
        _structures = [];
        foreach (var word in GetWords())
        {
            // Words without a sentence stay out of the dictionary, so readers must expect missing
            // keys. The indexer lets a repeated word overwrite its entry, where Add would throw.
            if (find(word.ID) is { } structure)
                _structures[word] = structure;
        }

        // Each sentence is loaded together with the ID of its own word, so a sentence chosen for
        // two words is requested once for each.
        yield return WaitForAll(_structures.Select(pair => LoadStructureCurriculumAssets(pair.Value, [pair.Key.ID], voTypes)));
    }

    /// <summary>
    /// Not an iterator, so the checks run at the call and not at the first enumeration. Null
    /// entries count towards the check but are then dropped, so a list of nulls alone gives an
    /// empty sequence.
    /// </summary>
    private IEnumerable<CurriculumWord> GetWords()
    {
        Assert.NotNull(ActivityData, "ActivityData was null");
        Assert.NotNull(ActivityData.CurriculumWords, "CurriculumWords was null in ActivityData");
        Assert.True(ActivityData.CurriculumWords.Count > 0, "Ensure that ActivityData.CurriculumWords is populated");
        return ActivityData.CurriculumWords.OfType<CurriculumWord>();
    }
}
