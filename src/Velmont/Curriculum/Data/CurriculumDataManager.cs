using System;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Makeshift;

/// <summary>Holds a process-wide registry of documents. Not used at present: CollectionManager loads the program's documents.</summary>
public sealed class CurriculumDataManager
{
    private static CurriculumDataManager? _instance;

    private CurriculumDataManager()
    {
    }

    public DocumentLinkCollection Collection { get; } = new("makeshift");

    public static CurriculumDataManager Initialise() => _instance = new CurriculumDataManager();

    public static CurriculumDataManager GetInstance() =>
        _instance ?? throw new InvalidOperationException("CurriculumDataManager has not been initialised, please do so.");
}
