using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Objects;

namespace Client.TeacherPlatform;

/// <summary>The library: content that a teacher can use outside lessons.</summary>
public sealed class CurriculumLibraryData : CurriculumObject
{
    public List<CurriculumLibraryCategory> Categories { get; set; } = [];

    public void Initialize(LibraryDocument document) => Categories = [.. CurriculumLibraryCategory.From(document.Categories)];
}
