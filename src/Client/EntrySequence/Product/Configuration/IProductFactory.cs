using System.Collections.Generic;
using Client.EntrySequence.Product.EntryFlow;
using Client.TeacherPlatform;

namespace Client.EntrySequence.Product.Configuration;

/// <summary>Creates the objects that differ between the editions.</summary>
public interface IProductFactory
{
    /// <summary>Creates the edition's entry flow; each start or restart needs a new one.</summary>
    IProductEntryFlow CreateEntryFlow();

    /// <summary>Returns the curriculum collections that the edition needs.</summary>
    /// <param name="additionalDataSourcesIDs">The ids of data sources whose objects are created again after loading, or null.</param>
    void CreateCurriculumLoadSettings(out Collection collectionFlags, out IEnumerable<string>? additionalDataSourcesIDs);
}
