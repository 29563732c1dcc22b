using System;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;

namespace Client.TeacherPlatform;

/// <summary>The lessons of one level, from which a teacher chooses.</summary>
public sealed class LessonCollectionNode
{
    public DocumentID Guid { get; set; }

    public string? Title { get; set; }

    public string? GuideUrl { get; set; }

    public string? BookGuideSummary { get; set; }

    public Func<Scope, Future<Sprite?>>? LoadThumbnail { get; set; }

    public int LevelIndex { get; set; }

    public List<ClassroomLesson> Lessons { get; set; } = [];

    /// <summary>Not set at present.</summary>
    public bool UseClassroomAtHomeLessonIcon { get; set; }
}
