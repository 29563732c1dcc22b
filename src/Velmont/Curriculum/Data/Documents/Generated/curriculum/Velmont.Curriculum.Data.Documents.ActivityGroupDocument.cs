///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.ActivityGroupDocument.cs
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

namespace Velmont.Curriculum.Data.Documents;

[SerializationName("ActivityGroup")]
[Description("This groups a bunch of activities used in generating a course, these are directly attached to Lesson templates and are often re-used")]
[Document(DocumentInfoTag.DontExportCollection)]
public partial class ActivityGroupDocument : CurriculumDocument<ActivityGroupDocument>
{
	/// <summary>
	/// Null until set, so check it before enumerating. The group stores links and not the
	/// activities themselves, which lets several groups name the same activity. Each link is
	/// resolved separately through Get, which returns null for an unregistered id. Clone copies the
	/// reference to this list, so a change through the copy shows in both groups.
	/// </summary>
	[Description("The activities which appear in this group")]
	public List<DocumentLink<ActivityDocument>>? Activities { get; set; }
	
}
