using System.Collections.Generic;

namespace Client.UIs.FormattedText;

/// <summary>A sentence to show: plain, with tags and picture markers, and the words that it teaches.</summary>
public sealed record FormattedTextInput(string RawText, string GlyFormattedText, List<FormattedWordData> TargetWordData);
