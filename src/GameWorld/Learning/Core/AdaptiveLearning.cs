/*
 * Holds a table of points by word and category, in two shared instances that differ in the flag
 * they pass on when saving. Initialise must come before either getter, which otherwise throws;
 * calling it again replaces both. Create starts the table at zero and copies in the store's totals
 * once, so only results the store holds by then are counted. After that, RegisterResult updates
 * the table and hands each answer to the store.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>What a child knows, word by word. Free play and the learning journey count apart.</summary>
public sealed class AdaptiveLearning
{
    private static AdaptiveLearning? _instance;
    private static AdaptiveLearning? _learningJourneyInstance;

    private readonly Dictionary<DocumentID, Dictionary<LearningCategory, LearningElement>> _learningElements;
    private readonly IAdaptiveLearningDataStore _dataStore;
    private readonly bool _forLearningJourney;

    private AdaptiveLearning(DocumentLinkCollection collection, IAdaptiveLearningDataStore dataStore, bool forLearningJourney)
    {
        _dataStore = dataStore;
        _forLearningJourney = forLearningJourney;
        // Each word gets an element for every defined category, so lookups need no null checks for
        // known words. Two words with the same ID make ToDictionary throw.
        _learningElements = collection.OfType<CurriculumWord>().ToDictionary(
            static word => word.ID,
            static word => Enum.GetValues<LearningCategory>().ToDictionary(static category => category, category => new LearningElement(word, category, 0)));
    }

    /// <summary>After the points have changed.</summary>
    public event Action<DocumentID, LearningCategory, bool>? ResultRegistered;

    public static AdaptiveLearning Initialise(DocumentLinkCollection collection, IAdaptiveLearningDataStore dataStore)
    {
        _instance = Create(collection, dataStore, forLearningJourney: false);
        _learningJourneyInstance = Create(collection, dataStore, forLearningJourney: true);
        return _instance;
    }

    public static AdaptiveLearning Create(DocumentLinkCollection collection, IAdaptiveLearningDataStore dataStore, bool forLearningJourney)
    {
        var learning = new AdaptiveLearning(collection, dataStore, forLearningJourney);
        foreach (var known in dataStore.GetAll())
        {
            // Stored results for words outside the collection are skipped. SetPoints overwrites,
            // so of two entries for the same word and category the later one counts.
            if (learning._learningElements.TryGetValue(known.ID, out var word) && word.TryGetValue(known.LearningCategory, out var element))
                element.SetPoints(known.Points);
        }

        return learning;
    }

    public static bool IsInitialised() => _instance != null;

    public static AdaptiveLearning GetInstance() => Existing(_instance);

    public static AdaptiveLearning GetLearningJourneyInstance() => Existing(_learningJourneyInstance);

    public LearningElement GetLearningElement(DocumentID id, LearningCategory category) => _learningElements[id][category];

    public void RegisterResult(DocumentID curriculumObjectID, LearningCategory learningCategory, bool success)
    {
        // Comes first because an unknown word throws here, before anything is saved or announced.
        // From 2 points, a correct answer makes 3, so listeners of ResultRegistered already find
        // the element mastered.
        GetLearningElement(curriculumObjectID, learningCategory).RegisterResult(success);
        _ = new Coroutine(() => _dataStore.SaveResult(curriculumObjectID, learningCategory, success, _forLearningJourney));
        ResultRegistered?.Invoke(curriculumObjectID, learningCategory, success);
    }

    private static AdaptiveLearning Existing(AdaptiveLearning? instance) =>
        instance ?? throw new InvalidOperationException("AdaptiveLearning instance has not been created, please do so!");
}
