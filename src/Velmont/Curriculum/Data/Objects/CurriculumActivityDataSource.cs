using System.Collections.Generic;

namespace Velmont.Curriculum.Data.Objects;

public sealed class CurriculumActivityDataSource : CurriculumObject
{
    public List<CurriculumWord>? Words { get; set; }
}
