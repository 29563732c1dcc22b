using System.Collections.Generic;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>The words of an activity. Not used at present.</summary>
public sealed class CurriculumActivityDataSource : CurriculumObject
{
    public List<CurriculumWord>? Words { get; set; }
}
