using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;

namespace WrenfoldTools.Lessons;

/// <summary>Some words that belong together, and what is asked about them.</summary>
internal sealed record Unit(string Key, string Title, string About, string Picture, IReadOnlyList<TaughtWord> Words, IReadOnlyList<DocumentLink<QuestionDocument>> Questions);
