using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores the player's learning results on the backend, which merges each answer with earlier ones.</summary>
public sealed class LearningData : IAdaptiveLearningDataStore
{
    private const string Url = "TrackedElement/";

    /// <summary>Large, because the start waits for one page after the other.</summary>
    private const int PageSize = 1000;

    private readonly Outbox _outbox;
    private readonly FirstLoad _load;

    /// <summary>Unsent answers of earlier sessions, and those given before the results have loaded.</summary>
    private readonly List<TrackedElement> _earlyAnswers = [];

    private List<TrackedElement> _learningElements = [];
    private DateTime _lastAnswer;

    internal LearningData(Outbox outbox)
    {
        _outbox = outbox;
        _load = new FirstLoad(outbox, Load);
    }

    public IEnumerator Initialise()
    {
        _earlyAnswers.AddRange(_outbox.Unsent<TrackedElement>(Url));
        return _load.Begin();
    }

    public void WhenLoadedLate(Action loaded) => _load.WhenLoadedLate(loaded);

    public IEnumerator SaveResult(DocumentID key, TrackedLearningCategory category, bool correct, bool learningJourney)
    {
        // Answers are told apart by their times, so two answers in one frame must not have the same time.
        // Local times without their offset would mean another moment to the backend.
        _lastAnswer = Clock.UtcNow > _lastAnswer ? Clock.UtcNow : _lastAnswer.AddTicks(1);
        var answer = new TrackedElement(category, key.ToString(), 0, _lastAnswer, [correct], learningJourney);
        if (!_load.IsDone)
            _earlyAnswers.Add(answer);
        Merge(_learningElements, answer);
        var reply = _outbox.Post<TrackedElement>(Url, answer, key: null);
        yield return reply;
        if (!reply.Succeeded(out var merged))
            yield break;
        _learningElements.RemoveAll(element => IsSame(element, answer));
        _learningElements.Add(merged);
        // The child may have answered again in the meantime.
        foreach (var later in _outbox.Unsent<TrackedElement>(Url).Where(later => IsSame(later, answer)))
            Merge(_learningElements, later);
    }

    public List<LearningElementRawData> GetAll() => _learningElements.ConvertAll(static element => new LearningElementRawData
    {
        ID = element.Key,
        LearningCategory = element.Category,
        Points = element.Results?.Count(static isRight => isRight) ?? 0,
    });

    private static bool IsSame(TrackedElement one, TrackedElement other) => one.Key == other.Key && one.Category == other.Category;

    /// <summary>Adds an answer to the earlier ones for the same word, unless they already include it.</summary>
    private static void Merge(List<TrackedElement> elements, TrackedElement answer)
    {
        var known = elements.Find(element => IsSame(element, answer));
        if (known == null)
        {
            elements.Add(Copy(answer));
        }
        else if (known.LastMaintained.ToUniversalTime() < answer.LastMaintained.ToUniversalTime())
        {
            known.LastMaintained = answer.LastMaintained;
            known.Results = [.. known.Results ?? [], .. answer.Results ?? []];
        }
    }

    private static TrackedElement Copy(TrackedElement answer) =>
        new(answer.Category, answer.Key, answer.EmbedPoints, answer.LastMaintained, [.. answer.Results ?? []], answer.LearningJourney);

    private IEnumerator Load(Action succeeded)
    {
        var elements = new List<TrackedElement>();
        var isComplete = true;
        yield return PagedList.Load<TrackedElement>(
            _outbox.Client, Url, null, SortType.Ascending, elements.AddRange, failed: () => isComplete = false, pageSize: PageSize);
        // Part of the results is better than none.
        if (!isComplete && elements.Count < _learningElements.Count)
            yield break;
        foreach (var answer in _earlyAnswers)
            Merge(elements, answer);
        _learningElements = elements;
        if (!isComplete)
            yield break;
        _earlyAnswers.Clear();
        succeeded();
    }
}
