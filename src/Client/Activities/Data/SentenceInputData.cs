using System.Collections.Generic;
using Client.Classroom.Curriculum;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Activities;

/// <summary>A sentence with its speaker, and the words that can replace "{0}" in it.</summary>
public sealed class SentenceInputData
{
    public TeachingTranslatable<string> Text { get; set; } = new("");

    public List<CurriculumWord?> InputResponses { get; set; } = [];

    public Speaker Speaker { get; set; }

    public override string? ToString() => Text.Current();
}
