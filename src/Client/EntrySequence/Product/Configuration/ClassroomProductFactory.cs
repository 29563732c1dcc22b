using System.Collections.Generic;
using Client.EntrySequence.Product.EntryFlow;
using Client.TeacherPlatform;

namespace Client.EntrySequence.Product.Configuration;

/// <summary>Creates the entry flow of the Teacher Platform, and selects the curriculum collections that it needs.</summary>
public sealed class ClassroomProductFactory : IProductFactory
{
    public IProductEntryFlow CreateEntryFlow() => new ClassroomEntryFlow();

    public void CreateCurriculumLoadSettings(out Collection collectionFlags, out IEnumerable<string>? additionalDataSourcesIDs)
    {
        collectionFlags = Collection.Classroom;
        additionalDataSourcesIDs = null;
    }
}
