using System;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>The time spent on one activity of a taught lesson.</summary>
public sealed class HistoricalActivity
{
    public Guid ActivityId { get; set; }

    public Guid ActivityDataSourceId { get; set; }

    /// <summary>The time spent, in seconds.</summary>
    public int TimeSpent { get; set; }
}
