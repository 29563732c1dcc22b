using System.Collections.Generic;
using Client.EntrySequence.Product.EntryFlow;
using Client.TeacherPlatform;

namespace Client.EntrySequence.Product.Configuration;

/// <summary>Makes what differs between the editions.</summary>
public interface IProductFactory
{
    /// <summary>The edition's way in; a new one for each time that the program is entered.</summary>
    IProductEntryFlow CreateEntryFlow();

    /// <summary>Says which curriculum the edition needs.</summary>
    /// <param name="additionalDataSourcesIDs">Single documents besides those collections, or null.</param>
    void CreateCurriculumLoadSettings(out Collection collectionFlags, out IEnumerable<string>? additionalDataSourcesIDs);
}
