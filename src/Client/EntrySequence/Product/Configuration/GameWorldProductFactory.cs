using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.EntrySequence.Product.EntryFlow;
using Client.TeacherPlatform;

namespace Client.EntrySequence.Product.Configuration;

/// <summary>Creates the entry flow of the World edition, and selects the curriculum collections that it needs.</summary>
public sealed class GameWorldProductFactory : IProductFactory
{
    public IProductEntryFlow CreateEntryFlow() => new GameWorldEntryFlow();

    /// <summary>Returns the world's collections, and the ids of the data sources in the player's learning journey.</summary>
    public void CreateCurriculumLoadSettings(out Collection collectionFlags, out IEnumerable<string>? additionalDataSourcesIDs)
    {
        collectionFlags = Collection.GameWorld;
        var dataSources = Pellora.WorldService?.Account?.LearningJourney?.ActivityDataSources;
        additionalDataSourcesIDs = dataSources is { Length: > 0 } ? dataSources.Select(static id => id.ToString()).ToList() : null;
    }
}
