using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Objects;

namespace Client.TeacherPlatform;

/// <summary>What a teacher finds beside the lessons.</summary>
public sealed class CurriculumLibraryData : CurriculumObject
{
    public List<CurriculumLibraryCategory> Categories { get; set; } = [];

    public void Initialize(LibraryDocument document) => Categories = [.. CurriculumLibraryCategory.From(document.Categories)];
}
