using System.Collections.Generic;

namespace GameEngine;

/// <summary>What a server says before the content.</summary>
internal sealed record WebAnswer(int Status, string Reason, long? Length, IReadOnlyDictionary<string, string> Headers);
