using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Client.TeacherPlatform;

/// <summary>The activities under their former names and ids.</summary>
public static partial class ActivityMappings
{
    public static readonly IReadOnlyDictionary<Guid, ContentSystemActivity> Mapping =
        Enum.GetValues<ContentSystemActivity>().ToDictionary(static activity => NameGuid.From($"activity/{activity}"));
}
