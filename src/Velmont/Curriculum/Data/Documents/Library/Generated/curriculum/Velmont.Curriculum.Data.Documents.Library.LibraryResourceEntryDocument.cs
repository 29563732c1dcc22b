///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.Library.LibraryResourceEntryDocument.cs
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

[SerializationName("LibraryResourceEntry")]
[Description("Represents a single resource in the library")]
public partial class LibraryResourceEntryDocument : CurriculumDocument<LibraryResourceEntryDocument>
{
	/// <summary>
	/// Starts empty, so it can be filled without a null check.
	/// </summary>
	[Description("The name displayed to the end user in the library")]
	public Translatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// Null if the resource has no icon; CurriculumIcon.From passes that on as a null icon.
	/// </summary>
	[Description("The icon used to represent this resource")]
	public DocumentLink<IconDocument>? Icon { get; set; }
	
	/// <summary>
	/// Translatable like the name, so one entry can open a different page for each language. With
	/// one plain string, as in URLDataSourceDocument, a separate entry would be needed for each.
	/// </summary>
	[Description("The URL which will be launched when accessing this resource, can be localised based on UI language")]
	public Translatable<string> ResourceURL { get; set; } = new();
	
}
