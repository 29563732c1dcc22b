using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>What a bank says about one of its events.</summary>
public sealed record SoundEventInfo(Guid Id, string Path, IReadOnlyList<SoundParameter> Parameters, IReadOnlyList<string> Markers);
