/*
 * Keeps one running total per word and category in a list that starts empty with each store.
 * Saving and loading are iterators, so their bodies run only when something steps through them.
 */
using System.Collections;
using System.Collections.Generic;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>Keeps a guest's learning results in memory, until the guest signs in or the program ends.</summary>
public sealed class AdaptiveLearningMemoryStore : IAdaptiveLearningDataStore
{
    private readonly List<LearningElementRawData> _elements = [];

    public IEnumerator SaveResult(DocumentID key, LearningCategory category, bool correct, bool learningJourney)
    {
        var element = _elements.Find(known => known.ID == key.ToString() && known.LearningCategory == category);
        // A wrong first answer also creates an entry, with 0 points.
        if (element == null)
        {
            element = new LearningElementRawData { ID = key.ToString(), LearningCategory = category };
            _elements.Add(element);
        }

        if (correct)
            element.Points++;
        yield return Transient.DeletedTransient();
    }

    public IEnumerator Initialise()
    {
        yield return Transient.DeletedTransient();
    }

    /// <summary>
    /// Hands out the live list, so callers see later saves and their edits change the store.
    /// </summary>
    public List<LearningElementRawData> GetAll() => _elements;
}
