using System;
using System.Collections.Generic;
using System.Linq;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>Tracks what the player knows, word by word.</summary>
/// <remarks>
/// Free play and the learning journey each have a model. Both start from the same saved points, and count separately until the world is loaded again.
/// </remarks>
public sealed class AdaptiveLearning : ILearningElementTracker, ILearningElementChecker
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
        _learningElements = collection.OfType<CurriculumWord>().ToDictionary(
            static word => word.ID,
            static word => Enum.GetValues<LearningCategory>().ToDictionary(static category => category, category => new LearningElement(word, category, 0)));
    }

    /// <summary>Raised after an answer has updated the points.</summary>
    public event Action<DocumentID, LearningCategory, bool>? ResultRegistered;

    /// <summary>The learning elements of each word, one for each category.</summary>
    internal IEnumerable<IEnumerable<LearningElement>> ElementsByWord => _learningElements.Values.Select(static categories => categories.Values);

    public static AdaptiveLearning Initialise(DocumentLinkCollection collection, IAdaptiveLearningDataStore dataStore)
    {
        _instance = Create(collection, dataStore, forLearningJourney: false);
        _learningJourneyInstance = Create(collection, dataStore, forLearningJourney: true);
        return _instance;
    }

    public static AdaptiveLearning Create(DocumentLinkCollection collection, IAdaptiveLearningDataStore dataStore, bool forLearningJourney)
    {
        var learning = new AdaptiveLearning(collection, dataStore, forLearningJourney);
        learning.ReadPoints();
        dataStore.WhenLoadedLate(learning.ReadPoints);
        return learning;
    }

    /// <summary>Not used at present.</summary>
    public static bool IsInitialised() => _instance != null;

    public static AdaptiveLearning GetInstance() => Initialised(_instance);

    public static AdaptiveLearning GetLearningJourneyInstance() => Initialised(_learningJourneyInstance);

    public LearningElement GetLearningElement(DocumentID id, LearningCategory category) => _learningElements[id][category];

    public void RegisterResult(DocumentID curriculumObjectID, LearningCategory learningCategory, bool success)
    {
        GetLearningElement(curriculumObjectID, learningCategory).RegisterResult(success);
        _ = new Coroutine(() => _dataStore.SaveResult(curriculumObjectID, learningCategory, success, _forLearningJourney));
        ResultRegistered?.Invoke(curriculumObjectID, learningCategory, success);
    }

    public bool ElementIsMastered(DocumentID id) => _learningElements[id].Values.All(static element => element.IsMastered);

    /// <summary>Returns a word's progress from 0 to 1. All categories have equal shares, and extra answers in one do not fill that of another.</summary>
    public float GetWordProgress(DocumentID id) => _learningElements[id].Values
        .Average(static element => (float)Math.Min(element.Points, LearningElement.MasteryCountThreshold)) / LearningElement.MasteryCountThreshold;

    public List<LearningElement> GetLearningElements(List<CurriculumWord> words) => GetLearningElements(IdsOf(words), null, null);

    public List<LearningElement> GetLearningElements(List<CurriculumWord> words, LearningCategory category) =>
        GetLearningElements(IdsOf(words), category, null);

    /// <summary>Not used at present.</summary>
    public List<LearningElement> GetLearningElements(List<Guid> words) => GetLearningElements(IdsOf(words), null, null);

    /// <summary>Returns this model's elements of the given words, in the order of the words and then by category.</summary>
    public List<LearningElement> GetLearningElements(List<DocumentID> words, LearningCategory? category, List<LearningElement>? exclude) =>
    [
        .. words.SelectMany(id => _learningElements[id].Values)
            .Where(element => (category == null || element.Category == category) && exclude?.Contains(element) != true),
    ];

    public List<LearningElement> GetNonMasteredLearningElements(List<DocumentID> words, LearningCategory? category, List<LearningElement>? exclude) =>
        GetLearningElements(words, category, exclude).FindAll(static element => !element.IsMastered);

    /// <summary>Not used at present.</summary>
    public IEnumerable<LearningElement> GetNonMasteredLearningElements() => AllElements().Where(static element => !element.IsMastered);

    /// <summary>Picks additional elements. The excluded elements may come from another model. Not used at present.</summary>
    public List<LearningElement> GetExtraLearningElements(int numberRequired, List<Guid> words, LearningCategory category, List<LearningElement> exclude) =>
        [.. GetLearningElements(IdsOf(words), category, null).Where(element => !exclude.Exists(other => other.Key == element.Key)).Take(numberRequired)];

    /// <summary>Not used at present.</summary>
    public List<LearningElement> GetExtraLearningElements(int numberRequired, List<LearningElement> exclude) =>
        [.. AllElements().Except(exclude).Take(numberRequired)];

    /// <summary>Picks additional elements that are not yet mastered, starting with those closest to mastery.</summary>
    public List<LearningElement> GetExtraNonMasteredLearningElements(int numberRequired, List<DocumentID> words, List<LearningElement> exclude) =>
        [.. GetNonMasteredLearningElements(words, null, exclude).Distinct().OrderByDescending(static element => element.Points).Take(numberRequired)];

    private static List<DocumentID> IdsOf(List<CurriculumWord> words) => words.ConvertAll(static word => word.ID);

    private static List<DocumentID> IdsOf(List<Guid> words) => words.ConvertAll(static word => (DocumentID)word.ToString());

    private void ReadPoints()
    {
        foreach (var known in _dataStore.GetAll())
        {
            if (_learningElements.TryGetValue(known.ID, out var categories) && categories.TryGetValue(known.LearningCategory, out var element))
                element.SetPoints(known.Points);
        }
    }

    private IEnumerable<LearningElement> AllElements() => _learningElements.Values.SelectMany(static word => word.Values);

    private static AdaptiveLearning Initialised(AdaptiveLearning? instance) =>
        instance ?? throw new InvalidOperationException("AdaptiveLearning instance has not been created, please do so!");
}
