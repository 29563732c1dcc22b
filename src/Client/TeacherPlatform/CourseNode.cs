using System;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;

namespace Client.TeacherPlatform;

/// <summary>A node in the tree of levels that a teacher browses. It has further nodes, a collection of lessons, or both.</summary>
public sealed class CourseNode
{
    /// <summary>Not used at present.</summary>
    public DocumentID Id { get; set; }

    public string? Name { get; set; }

    public List<CourseNode>? SubNodes { get; set; }

    public LessonCollectionNode? LessonCollection { get; set; }

    public Func<Scope, Future<Sprite?>>? LoadThumbnail { get; set; }
}
