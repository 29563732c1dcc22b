using System.Collections.Generic;
using Client.TeacherPlatform;

namespace Client.EntrySequence.Product.Configuration;

public sealed class ClassroomProductFactory : IProductFactory
{
    public void CreateCurriculumLoadSettings(out Collection collectionFlags, out IEnumerable<string>? additionalDataSourcesIDs)
    {
        collectionFlags = Collection.Classroom;
        additionalDataSourcesIDs = null;
    }
}
