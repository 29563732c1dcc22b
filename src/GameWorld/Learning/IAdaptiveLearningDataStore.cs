using System.Collections;
using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>Keeps what a child has learnt.</summary>
public interface IAdaptiveLearningDataStore
{
    /// <summary>A routine that ends when the answer is kept.</summary>
    IEnumerator SaveResult(DocumentID key, LearningCategory category, bool correct, bool learningJourney);

    /// <summary>A routine that loads what is known so far.</summary>
    IEnumerator Initialise();

    List<LearningElementRawData> GetAll();
}
