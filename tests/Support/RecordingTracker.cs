/*
 * Stands in for the learning tracker by appending word and success to a list in call order; the
 * learning category is dropped and repeated words stay.
 */
using System.Collections.Generic;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;

namespace Tests.Support;

/// <summary>Records the results that a game registers.</summary>
internal sealed class RecordingTracker : ILearningElementTracker
{
    public List<(DocumentID Word, bool Success)> Results { get; } = [];

    public void RegisterResult(DocumentID curriculumObjectID, TrackedLearningCategory learningCategory, bool success) =>
        Results.Add((curriculumObjectID, success));
}
