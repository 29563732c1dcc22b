using System.Collections.Generic;

namespace Client.UIs.FormattedText;

/// <summary>A sentence, both plain and with tags and picture markers, together with its target words.</summary>
public sealed record FormattedTextInput(string RawText, string GlyFormattedText, List<FormattedWordData> TargetWordData);
