using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>Counts a session's correct answers by word and learning category, for the mini report.</summary>
public static class SessionProgressionTracker
{
    private static OrderedDictionary<DocumentID, OrderedDictionary<TrackedLearningCategory, int>> _sessionResults = [];

    private static DateTime _startTime;

    public static void StartTracking()
    {
        _sessionResults = [];
        _startTime = Clock.Now;
        var learning = AdaptiveLearning.GetInstance();
        learning.ResultRegistered -= OnResultRegistered;
        learning.ResultRegistered += OnResultRegistered;
    }

    /// <summary>Returns the whole minutes since tracking started. Extending the play time does not restart the count.</summary>
    public static int GetTrackedMinutes() => (int)(Clock.Now - _startTime).TotalMinutes;

    public static void OnResultRegistered(DocumentID documentId, TrackedLearningCategory learningCategory, bool result)
    {
        if (!_sessionResults.TryGetValue(documentId, out var counts))
        {
            counts = [];
            _sessionResults[documentId] = counts;
        }

        counts[learningCategory] = counts.GetValueOrDefault(learningCategory) + GetIntValue(result);
    }

    /// <summary>Returns a result for each word and learning category, grouped by word in order of first answer. Wrong answers count 0.</summary>
    public static List<LearningElementResult> GetSessionResults() =>
        [.. _sessionResults.SelectMany(static word => word.Value.Select(count => CreateResult(word.Key, count.Key, count.Value)))];

    public static int GetIntValue(bool result) => result ? 1 : 0;

    private static LearningElementResult CreateResult(DocumentID word, TrackedLearningCategory category, int count) =>
        new(AdaptiveLearning.GetInstance().GetLearningElement(word, category), count);
}
