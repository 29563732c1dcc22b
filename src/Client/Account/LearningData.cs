using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Pellora;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores the player's learning results on the backend, which merges each answer with earlier ones.</summary>
public sealed class LearningData(SecuredHttpClient client) : IAdaptiveLearningDataStore
{
    private const string Url = "TrackedElement/";

    private List<TrackedElement> _learningElements = [];

    public IEnumerator Initialise()
    {
        _learningElements = [];
        yield return PagedList.Load<TrackedElement>(client, Url, null, SortType.Ascending, _learningElements.AddRange);
    }

    public IEnumerator SaveResult(DocumentID key, TrackedLearningCategory category, bool correct, bool learningJourney)
    {
        var answer = new TrackedElement(category, key.ToString(), 0, Clock.Now, [correct], learningJourney);
        var reply = client.Post<TrackedElement>(Url, answer).AsFuture();
        yield return reply;
        if (!reply.Succeeded(out var merged))
            yield break;
        // Remove only now, because another answer for the same word may have returned in the meantime.
        _learningElements.RemoveAll(element => element.Key == answer.Key && element.Category == category);
        _learningElements.Add(merged);
    }

    public List<LearningElementRawData> GetAll() => _learningElements.ConvertAll(static element => new LearningElementRawData
    {
        ID = element.Key,
        LearningCategory = element.Category,
        Points = element.Results?.Count(static isRight => isRight) ?? 0,
    });
}
