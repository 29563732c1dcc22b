using System;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>How long one activity of a lesson was played.</summary>
public sealed class HistoricalActivity
{
    public Guid ActivityId { get; set; }

    public Guid ActivityDataSourceId { get; set; }

    /// <summary>The time spent, in seconds.</summary>
    public int TimeSpent { get; set; }
}
