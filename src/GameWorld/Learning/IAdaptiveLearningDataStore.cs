using System;
using System.Collections;
using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>Stores the player's learning results.</summary>
public interface IAdaptiveLearningDataStore
{
    /// <summary>A routine that saves one answer.</summary>
    IEnumerator SaveResult(DocumentID key, LearningCategory category, bool correct, bool learningJourney);

    /// <summary>A routine that loads the saved results.</summary>
    IEnumerator Initialise();

    List<LearningElementRawData> GetAll();

    /// <summary>Invokes a callback if the saved results load only after the game has begun without them.</summary>
    void WhenLoadedLate(Action loaded)
    {
    }
}
