///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.Library.LibraryCategoryDocument.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System;
using System.Collections.Generic;
using System.ComponentModel;
using Newtonsoft.Json;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Documents.Library;

[SerializationName("LibraryCategory")]
[Description("A single category in the library")]
public partial class LibraryCategoryDocument : CurriculumDocument<LibraryCategoryDocument>
{
	/// <summary>
	/// Starts empty and not null, so it can be filled in directly.
	/// </summary>
	[Description("The name displayed to the end user")]
	public Translatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// Optional: CurriculumIcon.From turns a null link into a null icon.
	/// </summary>
	[Description("The icon used to represent this category to the end user")]
	public DocumentLink<IconDocument>? Icon { get; set; }
	
	/// <summary>
	/// The entries are stored in the category itself, not linked, so an entry wanted in two
	/// categories has to be written in both.
	/// </summary>
	[Description("The Lesson Entries which are displayed to the user when accessing this category in the library.\nWill be ignored if we have sub categories filled in")]
	public List<LessonEntry> CategoryActivityEntries { get; set; } = new();
	
	/// <summary>
	/// Links to the same type, so categories can nest to any depth. The type also permits a
	/// category below itself, so a recursive walk should track the ids on its path, as
	/// ExtensionMethods does for levels.
	/// </summary>
	[Description("Sub categories which can be navigated in the library category selection section")]
	public List<DocumentLink<LibraryCategoryDocument>> SubCategories { get; set; } = new();
	
	/// <summary>
	/// Linked by id, so several categories can share one resource.
	/// </summary>
	[Description("The resources which will be displayed alongside the lesson entries, usually links to resources")]
	public List<DocumentLink<LibraryResourceEntryDocument>> Resources { get; set; } = new();
	
}
