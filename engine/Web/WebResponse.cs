using System.Collections.Generic;

namespace GameEngine;

/// <summary>The status and headers of a response.</summary>
internal sealed record WebResponse(int Status, string Reason, long? Length, IReadOnlyDictionary<string, string> Headers);
