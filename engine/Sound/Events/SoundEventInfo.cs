using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The description of an event in a bank.</summary>
public sealed record SoundEventInfo(Guid Id, string Path, IReadOnlyList<SoundParameter> Parameters, IReadOnlyList<string> Markers);
