using System.Collections.Generic;

namespace Client.UIs.FormattedText;

/// <summary>A sentence in plain form and with its tags and picture markers, and its target words.</summary>
public sealed record FormattedTextInput(string RawText, string GlyFormattedText, List<FormattedWordData> TargetWordData);
